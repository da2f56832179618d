using OutGame;

namespace Game;

public partial class ChallengeTowerGameManager
{
    /// <summary>A level of the present climb.</summary>
    public sealed class TowerInfo
    {
        public int floor;
        public int area;
        public bool isComplete;
        public string name = "";
        public List<int> monsterList = [];

        /// <summary>Once it has been won.</summary>
        public RewardInfo? rewardInfo;
    }
}
