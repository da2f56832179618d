namespace TBL.Pvp;

/// <summary>A season of a mode in which players fight each other.</summary>
public interface ISeasonRow
{
    /// <summary>Its number, as players read it.</summary>
    int Number { get; }

    int National { get; }

    DateTime Start { get; }

    DateTime End { get; }

    /// <summary>The fixed reward for a rank at the season's end, 0 for none.</summary>
    int RewardOf(int rank);
}
