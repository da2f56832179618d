using DB;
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

    /// <summary>Players who are not there now. Who comes back goes on from where he was.</summary>
    public List<KeptMineFighter> Absent { get; init; } = [];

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
        var before = Absent.Find(absent => absent.character_uid == uid);
        if (before != null) Absent.Remove(before);
        Scores.Add(score = new MineScore(fighter, before?.lampstone ?? 0, before?.victories ?? 0));
        return score;
    }

    /// <summary>Somebody has gone, by himself or because the connection broke.</summary>
    public void Dismiss(NetworkSceneId fighter)
    {
        Absent.AddRange(Scores.Where(score => score.SceneId == fighter && score.Player != null).Select(score => Note(score, new KeptMineDeserter())));
        Scores.RemoveAll(score => score.SceneId == fighter);
    }

    /// <summary>Everybody's score, as it is kept.</summary>
    public IEnumerable<KeptMineFighter> NoteAll() => Absent.Concat(Scores.Where(static score => score.Player != null).Select(score => Note(score, new KeptMineFighter())));

    private KeptMineFighter Note(MineScore score, KeptMineFighter row)
    {
        // An unmarked row would be kept without its columns.
        (row.eflag, row.character_uid, row.is_attacker) = (eDirtyFlag.TRANSPORT, score.Player!.Uid, team == eTeamType.Red);
        (row.lampstone, row.victories) = (score.Lampstone, score.Victories);
        return row;
    }
}
