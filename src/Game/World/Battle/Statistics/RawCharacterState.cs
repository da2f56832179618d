/*
 * Holds a character's health, RP, position and angle, and turns them into one line of text and
 * back. ToString and FromString share one order of six parts split by '|', so a change to one
 * needs the same change in the other.
 */
using System.Globalization;

namespace BattleStatistics;

/// <summary>How somebody was at a moment.</summary>
public sealed class RawCharacterState
{
    public long MaxHP { get; set; }

    public long HP { get; set; }

    public float RP { get; set; }

    public double PositionX { get; set; }

    public double PositionY { get; set; }

    public double ForwardAngle { get; set; }

    /// <summary>
    /// Copies value by value, so the two states stay independent afterwards.
    /// </summary>
    public void CopyTo(RawCharacterState target)
    {
        (target.MaxHP, target.HP, target.RP) = (MaxHP, HP, RP);
        (target.PositionX, target.PositionY, target.ForwardAngle) = (PositionX, PositionY, ForwardAngle);
    }

    public void CopyFrom(RawCharacterState source) => source.CopyTo(this);

    /// <summary>Reads what <see cref="ToString"/> wrote.</summary>
    public void FromString(string data)
    {
        var parts = data.Split('|');
        // The count is checked before anything is assigned; a part that does not parse throws
        // after the earlier ones are set.
        if (parts.Length != 6) throw new FormatException("State data must have 6 elements.");
        MaxHP = long.Parse(parts[0], CultureInfo.InvariantCulture);
        HP = long.Parse(parts[1], CultureInfo.InvariantCulture);
        RP = float.Parse(parts[2], CultureInfo.InvariantCulture);
        PositionX = double.Parse(parts[3], CultureInfo.InvariantCulture);
        PositionY = double.Parse(parts[4], CultureInfo.InvariantCulture);
        ForwardAngle = double.Parse(parts[5], CultureInfo.InvariantCulture);
    }

    /// <summary>
    /// The invariant culture keeps the decimal point, as in "100|80|0.5|1|2|90", whatever the
    /// machine's locale.
    /// </summary>
    public override string ToString() =>
        string.Create(CultureInfo.InvariantCulture, $"{MaxHP}|{HP}|{RP}|{PositionX}|{PositionY}|{ForwardAngle}");
}
