namespace Game;

public static partial class GuildManager
{
    /// <summary>A mine war as the servers tell it. What is left of the last one stays until the next begins.</summary>
    public sealed class MineWarState
    {
        /// <summary>Also after the end, as long as the player is in the mine.</summary>
        public bool _isInMineWar;

        /// <summary>Who leaves now leaves the others alone with it.</summary>
        public bool IsGoingOn => _isInMineWar && !_isEnd;

        /// <summary>The player is on the attacking side.</summary>
        public bool _isInAttack;
        public eTeamType _attackTeam;
        public eTeamType _defenseTeam;

        /// <summary>What a side has gathered.</summary>
        public int _attackMineral;
        public int _defenseMineral;
        public bool _isAttackTeamStart;
        public bool _isDefenseTeamStart;

        /// <summary>A side that has not come by then gives up.</summary>
        public DateTime _attackStartSurrenTime;
        public DateTime _defenseStartSurrenTime;

        /// <summary>Nobody of a side is left, and it gives up at the time beside.</summary>
        public bool _isAttackTeamSurren;
        public bool _isDefenseTeamSurren;
        public DateTime _attackSurrenTime;
        public DateTime _defenseSurrenTime;
        public GuildUid _opponentGuildUid;
        public string _opponentGuildName = "";
        public int _opponentGuildEmblem;
        public bool _isEnd;

        /// <summary>When the servers lead everybody out.</summary>
        public DateTime _autoExitTime;

        /// <summary>From the opening until the player came.</summary>
        public TimeSpan _totalPlayTime;

        /// <summary>Ranked by what they gathered. A new list after the end: nobody keeps it.</summary>
        internal List<MineWarPlayerState> Attackers { get; set; } = [];

        /// <summary>Ranked by whom they struck down.</summary>
        internal List<MineWarPlayerState> Defenders { get; set; } = [];

        internal int GatheredBy(bool isAttack) => isAttack ? _attackMineral : _defenseMineral;

        internal eTeamType TeamOf(bool isAttack) => isAttack ? _attackTeam : _defenseTeam;

        internal List<MineWarPlayerState> PlayersOf(bool isAttack) => isAttack ? Attackers : Defenders;
    }
}
