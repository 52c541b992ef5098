#!/bin/sh
# update.sh RELEASE TITLE SHA256: replaces the installed program, in whose folder "Resources" this script lies, by the one
# in the release, a tar archive with the folders "bin" and "Resources". Runs as administrator. Either all is replaced or
# nothing.
set -eu
release=$1 title=$2 digest=$3
prefix=$(cd "$(dirname "$0")/.." && pwd)
umask 022

# On the same disk, so that the folders can simply be renamed; and where nobody else can write.
work=$(mktemp -d "$prefix/.update.XXXXXX")
trap 'rm -rf "$work"' EXIT
cp -- "$release" "$work/release"
echo "$digest  $work/release" | sha256sum --check --status || {
    echo "The release of $title changed after it was checked." >&2
    exit 1
}
mkdir "$work/new" "$work/old"
tar --extract --no-same-owner --file "$work/release" --directory "$work/new"
for folder in bin Resources; do
    [ -d "$work/new/$folder" ] || {
        echo "The release of $title has no folder $folder." >&2
        exit 1
    }
done
# Each version of a system has libraries of its own. The loader names what is missing, and fails on another processor's.
if ! libraries=$(ldd "$work/new/bin/tessaline-video" 2>&1) || echo "$libraries" | grep -q "not found"; then
    echo "This release would not start here: it needs libraries that this system does not have." \
        "Install the program's package for your system instead." >&2
    exit 1
fi

restore() {
    for folder in bin Resources; do
        [ -d "$work/old/$folder" ] || continue
        rm -rf "${prefix:?}/$folder"
        mv "$work/old/$folder" "$prefix/$folder"
    done
    rm -rf "$work"
}
trap restore EXIT
for folder in bin Resources; do
    mv "$prefix/$folder" "$work/old/$folder"
    mv "$work/new/$folder" "$prefix/$folder"
done
trap 'rm -rf "$work"' EXIT
