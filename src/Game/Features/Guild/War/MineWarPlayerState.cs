namespace Game;

public static partial class GuildManager
{
    /// <summary>What one player does in a mine war. The sum of all three amounts is what he takes home.</summary>
    public sealed class MineWarPlayerState
    {
        public bool _isMvp;
        public long _networkSceneId;
        public string _name = "";
        public int _killCount;
        public int _mineral;

        /// <summary>What the end brings on top.</summary>
        public int _gameRewardMineral;
        public int _mvpRewardMineral;
    }
}
