using MultiGame;

namespace Game;

// Who lies dead may watch the others, as long as one of them fights.
public partial class BattleGameManager
{
    private Commander? viewModeTarget;

    public bool ViewMode { get; private set; }

    /// <summary>Begins or ends to watch; the answer says whether there is somebody to watch now.</summary>
    public virtual bool SetViewMode(bool isOn)
    {
        var hasWatched = ViewMode;
        ViewMode = isOn && IsAlivecompanionCharacter();
        if (hasWatched && !ViewMode && LocalPlayer is { } player) ResetCameraTarget(player);
        return ViewMode;
    }

    public virtual bool IsAlivecompanionCharacter()
    {
        foreach (var character in OwnSide)
            if (character is Player && Stands(character)) return true;
        return false;
    }

    /// <summary>Whether somebody stands who could help others up. Who came along without his player only fights on.</summary>
    public bool HasHelper()
    {
        foreach (var character in OwnSide)
            if (character is Player { _peerInfo: not NetPlayer { is_bot: true } } && Stands(character)) return true;
        return false;
    }

    /// <summary>The first of the own side who stands; the own character without one.</summary>
    public virtual Commander? SelectViewModeTarget()
    {
        foreach (var character in OwnSide)
            if (Stands(character)) return character;
        return LocalPlayer;
    }

    public bool SetViewModeTarget(int sceneId) => SetViewModeTarget(Find<Commander>(sceneId));

    public bool SetViewModeTarget(Commander? target)
    {
        if (target == null) return false;
        viewModeTarget = target;
        return true;
    }

    /// <summary>Has the camera look at somebody, while the player only watches.</summary>
    public virtual void CameraTarget(Commander target)
    {
        if (!ViewMode) return;
        // Whoever lies there can be looked at, but not watched.
        if (!target.Battle.IsDeathState) SetViewModeTarget(target);
        LookFromBehind(target);
    }

    /// <summary>The camera goes back to who plays.</summary>
    public virtual void ResetCameraTarget(Commander character)
    {
        viewModeTarget = null;
        LookFromBehind(character);
    }

    public bool IsAlivePlayerCharacter() => LocalPlayer is { Battle.IsDeathState: false };

    /// <summary>False once a dungeon's boss is dead.</summary>
    public bool IsAliveEnemy() => Ingame.WorldType != eWorldType.Dungeon || EnemyBossCharacter.Live() is not { Battle.IsDeathState: true };

    private static List<Commander> OwnSide => Level.Instance.Live()?.CommanderMgr.Live()?.GetContainer(EPlayerKind.Our) ?? [];

    private static bool Stands(Commander character) => !character.Battle.IsDeathState || character.Battle.CurrentReviveState == eReviveState.eReviveComplete;

    /// <summary>From as far and as steeply as the player has chosen.</summary>
    private void LookFromBehind(Commander character)
    {
        FollowCamera?.SetTargetTransform(character.Transform, false);
        FollowCamera?.ResetLookAt();
    }

    private void UpdateViewMode()
    {
        if (!ViewMode || viewModeTarget.Live() is { Battle.IsDeathState: false }) return;
        viewModeTarget = SelectViewModeTarget();
        if (viewModeTarget) CameraTarget(viewModeTarget);
    }
}
