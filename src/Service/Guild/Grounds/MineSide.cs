using DB.game.guild;
using MultiGame;

namespace Service;

/// <summary>One side in the fight for a mine.</summary>
internal sealed class MineSide(GuildTables guild, eTeamType team, int goal)
{
    /// <summary>Players who have gone, by themselves or because the connection broke.</summary>
    private readonly List<MineScore> _gone = [];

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
        var uid = (fighter as Hero)?.Session.Player.Selected?.Uid;
        var (missing, gone) = (Missing.Find(missing => missing.character_uid == uid), _gone.Find(score => score.Player!.Uid == uid));
        if (missing != null) Missing.Remove(missing);
        if (gone != null) _gone.Remove(gone);
        Scores.Add(score = new MineScore(fighter, missing?.lampstone ?? gone?.Lampstone ?? 0, missing?.victories ?? gone?.Victories ?? 0));
        return score;
    }

    /// <summary>Who comes back goes on from where he was.</summary>
    public void Dismiss(NetworkSceneId fighter)
    {
        _gone.AddRange(Scores.Where(score => score.SceneId == fighter && score.Player != null));
        Scores.RemoveAll(score => score.SceneId == fighter);
    }
}
