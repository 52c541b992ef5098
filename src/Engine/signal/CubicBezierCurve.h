#pragma once

/// Easing curve from (0, 0) to (1, 1) with two free control points.
class CubicBezierCurve
{
public:
    CubicBezierCurve(double x1, double y1, double x2, double y2)
        : m_x1(x1)
        , m_y1(y1)
        , m_x2(x2)
        , m_y2(y2)
    {
    }

    /// t is the curve parameter, not x. point receives x and y.
    void pointAt(double t, double *point) const
    {
        point[0] = evaluate(m_x1, m_x2, t);
        point[1] = evaluate(m_y1, m_y2, t);
    }
    double valueAt(double t) const { return evaluate(m_y1, m_y2, t); }

private:
    /// One coordinate, by repeated interpolation between 0, p1, p2 and 1.
    static double evaluate(double p1, double p2, double t)
    {
        const double a = p1 * t;
        const double b = p1 + (p2 - p1) * t;
        const double c = p2 + (1.0 - p2) * t;
        const double d = a + (b - a) * t;
        const double e = b + (c - b) * t;
        return d + (e - d) * t;
    }

    double m_x1, m_y1, m_x2, m_y2;
};
