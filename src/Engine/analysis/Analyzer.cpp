#include "analysis/Analyzer.h"

void Analyzer::analyzeColumn(const float *, float *, const BinColumnMap &, double *, float) {}

void Analyzer::setColorMapRange(double, double) {}
