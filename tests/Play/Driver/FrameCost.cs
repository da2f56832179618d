using Game;

namespace Play.Driver;

/// <summary>The milliseconds of a frame, as the program tells them.</summary>
internal sealed record FrameCost(double Whole, double Driver, int Draws, int Triangles, double Compiling, double Collecting, LoginSequence Step)
{
    public double WithoutDriver => Whole - Driver;

    public override string ToString() =>
        FormattableString.Invariant($"{Whole:F1} ms, of them {Driver:F1} drawing driver, {Compiling:F1} compiler, {Collecting:F1} collector");
}
