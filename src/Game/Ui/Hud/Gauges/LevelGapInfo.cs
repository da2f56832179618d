namespace Game;

public partial class HpGaugeWidget
{
    /// <summary>How the level of a character looks that is so far above the player's.</summary>
    [Authored]
    public partial class LevelGapInfo
    {
        /// <summary>The gap is more than this; below 1 it may be any.</summary>
        public int minLevelGap;

        /// <summary>The gap is at most this; below 1 it may be any.</summary>
        public int maxLevelGap;
        public Sprite? icon;
        public Color color = Color.White;

        /// <summary>Otherwise the level is a question mark.</summary>
        public bool showLevel = true;
    }
}
