using System.Numerics;
using MultiGame;

namespace Game;

/// <summary>The characters of a level by the side on which they stand, seen from the own player.</summary>
public partial class QXCommanderManager : Component
{
    /// <summary>The name that only the own player's object has.</summary>
    private const string OwnPlayerName = "Player";

    private const float Farthest = 999999;

    private readonly List<Commander> m_kAllContainer = [];
    private readonly List<Commander> m_kOurContainer = [];
    private readonly List<Commander> m_kEnemyContainer = [];
    private readonly List<Commander> m_kNeutralContainer = [];

    /// <summary>The last answer; the next one takes its place.</summary>
    private readonly List<Commander> m_kCommanderArray = [];

    public delegate bool FindPredicate(Commander commander);

    /// <summary>The own character.</summary>
    public Player? m_spPlayer { get; private set; }

    public Player? GetPlayer() => m_spPlayer;

    /// <summary>Files a character under its side; one that stands on none is not kept.</summary>
    public void Add(EPlayerKind eKind, Commander pkCommander)
    {
        if (SideOf(eKind) is not { } side) return;
        side.Add(pkCommander);
        m_kAllContainer.Add(pkCommander);
        if (eKind == EPlayerKind.Our && pkCommander._name == OwnPlayerName) m_spPlayer = pkCommander as Player;
    }

    /// <summary>Removes a character from the side on which it stands now.</summary>
    public void Del(Commander pkCommander)
    {
        var kind = pkCommander.Stat.Kind;
        if (SideOf(kind) is not { } side) return;
        side.Remove(pkCommander);
        m_kAllContainer.Remove(pkCommander);
        if (kind == EPlayerKind.Our && pkCommander._name == OwnPlayerName) m_spPlayer = null;
    }

    /// <summary>Forgets everybody; only the own player is kept until it is removed.</summary>
    public void Clear()
    {
        m_kAllContainer.Clear();
        ClearSides();
        m_kCommanderArray.Clear();
    }

    /// <summary>Judges anew on which side everybody stands. Whom the player aimed at is no target any more when he is a friend now.</summary>
    /// <param name="pred">Called for each, after its side is known.</param>
    public void UpdateKindAll(Action<Commander>? pred = null)
    {
        var own = OwnPlayer.Current.Live();
        var rival = own?.TargetCharacter is { Stat.Kind: EPlayerKind.Enemy } target ? target : null;
        ClearSides();
        foreach (var commander in m_kAllContainer)
        {
            if (commander == null) continue;
            commander.Stat.UpdateKind();
            SideOf(commander.Stat.Kind)?.Add(commander);
            pred?.Invoke(commander);
        }
        if (rival is { Stat.Kind: not EPlayerKind.Enemy }) own!.TargetCharacter = null;
    }

    /// <summary>The list of a side; of nobody's side, everybody. There is none for those who are neutral.</summary>
    public List<Commander>? GetContainer(EPlayerKind eKind) => eKind switch
    {
        EPlayerKind.None => m_kAllContainer,
        EPlayerKind.Our => m_kOurContainer,
        EPlayerKind.Enemy => m_kEnemyContainer,
        _ => null,
    };

    public List<Commander> GetCommanders() => m_kAllContainer;

    /// <summary>Those of a side that pass. The next question of this kind reuses the answer.</summary>
    public List<Commander> GetCommanders(EPlayerKind eTargetKind, FindPredicate predicate)
    {
        m_kCommanderArray.Clear();
        foreach (var commander in GetContainer(eTargetKind) ?? [])
            if (commander && predicate(commander)) m_kCommanderArray.Add(commander);
        return m_kCommanderArray;
    }

    /// <summary>Those of a side that lie dead. The next question of this kind reuses the answer.</summary>
    public List<Commander> GetDeadCommanders(EPlayerKind eTargetKind) => GetCommanders(eTargetKind, static commander => commander.Battle.IsDeathState);

    /// <summary>Who of a side stands nearest to a character, apart from itself and the dead.</summary>
    public Commander? GetNearestCommander(EPlayerKind eTargetKind, Commander kCommander)
    {
        Commander? nearest = null;
        var best = Farthest;
        foreach (var commander in GetContainer(eTargetKind) ?? [])
        {
            if (!commander || commander == kCommander || commander.Battle.IsDeathState) continue;
            var distance = Vector3.Distance(kCommander.TF.Position, commander.TF.Position);
            if (distance >= best) continue;
            (nearest, best) = (commander, distance);
        }
        return nearest;
    }

    public Commander? FindCommanderByUID(CharacterUid commanderUID)
    {
        foreach (var commander in m_kAllContainer)
            if (commander._peerInfo is NetPlayer player && player.CharacterUID == commanderUID) return commander;
        return null;
    }

    /// <summary>The side that fights against a character's own.</summary>
    public static EPlayerKind GetReverseKind(Commander me) => me.Stat.Kind switch
    {
        EPlayerKind.Our or EPlayerKind.Neutral => EPlayerKind.Enemy,
        EPlayerKind.Enemy => EPlayerKind.Our,
        _ => EPlayerKind.None,
    };

    /// <summary>The character of the player who owns the room; none where there is no fighting.</summary>
    public static Commander? GetRoomLeader() => Level.Instance.Live()?.GetGameMgr<BattleGameManager>() is { } battle
        ? Global.ObjectManager.FindByNID<Commander>(battle.RoomOwnerNetworkID)
        : null;

    private List<Commander>? SideOf(EPlayerKind kind) => kind switch
    {
        EPlayerKind.Our => m_kOurContainer,
        EPlayerKind.Enemy => m_kEnemyContainer,
        EPlayerKind.Neutral => m_kNeutralContainer,
        _ => null,
    };

    private void ClearSides()
    {
        m_kOurContainer.Clear();
        m_kEnemyContainer.Clear();
        m_kNeutralContainer.Clear();
    }
}
