using System.Diagnostics;
using System.Globalization;
using System.Numerics;
using System.Runtime.CompilerServices;

namespace Bench;

/// <summary>
/// Measures and prints. Each figure is the median of its rounds, given beside the time of a fixed reference loop of the
/// same run, so that figures of different machines can be compared.
/// </summary>
public sealed class Report
{
    private const int Rounds = 15;
    private readonly double _reference;

    public Report()
    {
        _reference = Median(ReferenceLoop, 1).Milliseconds;
        Console.WriteLine(Invariant($"reference loop (1,000,000 matrix products): {_reference:F2} ms"));
    }

    /// <summary>Whoever has measured nothing has failed, even if nothing broke.</summary>
    public bool HasMeasured { get; private set; }

    public void Section(string title) => Console.WriteLine($"\n{title}");

    /// <summary>Times <paramref name="action"/>, which does <paramref name="operations"/> operations a call.</summary>
    public Figure Time(string name, Action action, int operations = 1)
    {
        var figure = Median(action, operations);
        Line(Invariant(
            $"{name,-44} {Readable(figure.Milliseconds / operations),12} each {figure.Milliseconds / _reference,9:F3} x reference {figure.BytesPerOperation,10:F1} B allocated"));
        return figure;
    }

    /// <summary>Prints how two figures relate and whether the promised factor holds.</summary>
    public void Ratio(string name, Figure ours, Figure other, double promised)
    {
        var ratio = ours.Milliseconds / other.Milliseconds;
        Line(Invariant($"{name,-44} {ratio,12:F2} times, promised at most {promised:F2}: {(ratio <= promised ? "holds" : "MISSED")}"));
    }

    /// <summary>Prints a value and whether it stays under what is promised.</summary>
    public void Limit(string name, double value, double most, string unit) =>
        Line(Invariant($"{name,-44} {value,9:F2} {unit}, promised under {most} {unit}: {(value < most ? "holds" : "MISSED")}"));

    public void Line(string text)
    {
        HasMeasured = true;
        Console.WriteLine("  " + text);
    }

    public void MeasureNothing(string why) => Console.WriteLine("  FAILED: " + why);

    private static Figure Median(Action action, int operations)
    {
        // On a busy machine the compiler needs this long to have replaced its first, slow code.
        var warmUp = Stopwatch.StartNew();
        do Round(action);
        while (warmUp.ElapsedMilliseconds < 1000);

        var times = new double[Rounds];
        var allocated = long.MaxValue;
        for (var i = 0; i < Rounds; i++)
        {
            var before = GC.GetAllocatedBytesForCurrentThread();
            times[i] = Round(action);
            allocated = Math.Min(allocated, GC.GetAllocatedBytesForCurrentThread() - before);
        }
        Array.Sort(times);
        return new Figure(times[Rounds / 2], (double)allocated / operations);
    }

    /// <summary>Warming up and measuring share this call, or the compiler makes fast code of the action for the first alone.</summary>
    [MethodImpl(MethodImplOptions.NoInlining)]
    private static double Round(Action action)
    {
        var start = Stopwatch.GetTimestamp();
        action();
        return Stopwatch.GetElapsedTime(start).TotalMilliseconds;
    }

    private static void ReferenceLoop()
    {
        var step = Matrix4x4.CreateRotationY(0.001f);
        var product = Matrix4x4.Identity;
        for (var i = 0; i < 1_000_000; i++) product *= step;
        GC.KeepAlive(product.M11);
    }

    private static string Readable(double milliseconds) => milliseconds switch
    {
        >= 1 => Invariant($"{milliseconds:F2} ms"),
        >= 0.001 => Invariant($"{milliseconds * 1000:F2} us"),
        _ => Invariant($"{milliseconds * 1_000_000:F1} ns"),
    };

    private static string Invariant(FormattableString text) => text.ToString(CultureInfo.InvariantCulture);
}
