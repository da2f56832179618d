using DB.game.guild;
using MultiGame;

namespace Service;

/// <summary>One side in the fight for a mine.</summary>
internal sealed class MineSide(GuildTables guild, eTeamType team, int goal)
{
    public GuildTables Guild => guild;

    public eTeamType Team => team;

    /// <summary>Everybody who has fought for it, in the order in which they came.</summary>
    public List<MineScore> Scores { get; } = [];

    /// <summary>Players who were there when the service stopped, and have not come back yet.</summary>
    public List<KeptMineFighter> Missing { get; init; } = [];

    /// <summary>Those without a player.</summary>
    public List<StandIn> StandIns { get; } = [];

    /// <summary>Somebody has come.</summary>
    public bool HasStarted { get; set; }

    /// <summary>When it gives up, while nobody is left.</summary>
    public DateTime? GivesUp { get; set; }

    /// <summary>How often nobody was left.</summary>
    public int Desertions { get; set; }

    public int Gathered { get; set; }

    public int Remaining => Math.Max(0, goal - Gathered);

    public MineScore ScoreOf(Fighter fighter)
    {
        var score = Scores.Find(score => score.SceneId == fighter.SceneId);
        if (score != null) return score;
        var before = Missing.Find(missing => missing.character_uid == (fighter as Hero)?.Session.Player.Selected?.Uid);
        if (before != null) Missing.Remove(before);
        Scores.Add(score = new MineScore(fighter, before));
        return score;
    }
}
