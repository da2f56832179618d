namespace Game;

public sealed partial class CharacterAppearanceInfo
{
    /// <summary>One part of a body; parts of equal names compete for one slot.</summary>
    public sealed class PartsData(PartsType partsType, int partsItemId, string partsName, string partsPath, int partsItemLevel, string? anchorName)
    {
        public PartsType _partsType = partsType;

        /// <summary>The equipment or costume; 0 for what the player chose at creation.</summary>
        public int _partsItemId = partsItemId;

        public string _partsName = partsName;
        public string _partsPath = partsPath;

        /// <summary>How far the equipment in this slot is enchanted.</summary>
        public int _partsItemLevel = partsItemLevel;

        /// <summary>The place that a costume hangs on; empty, or none, for what is worn on the skeleton.</summary>
        public string? _anchorName = anchorName;
    }
}
