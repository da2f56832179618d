/*
 * Adds the fall off the arena to the common death: SetRingOut marks it, entering hides the
 * character, and leaving shows it again and forgets the mark.
 */
using MultiGame;

namespace Game;

/// <summary>Death in an honor battle. Who falls off the arena is gone until it gets up again.</summary>
public partial class QXCharActionPVPHonorDeath : BattleDeathComponent
{
    private const string spawnDownResource = "FX_Spawn_Down01";
    private const int Defeated = 81000054, OverTheEdge = 81000055;

    private SceneObject? spawnDownEffectResource;

    /// <summary>This death is a fall off the arena.</summary>
    private bool _isRingOut;

    public override void OnAdd()
    {
        base.OnAdd();
        spawnDownEffectResource = Global.AssetBundleManager.LoadAssetByKey<SceneObject>(spawnDownResource);
    }

    /// <summary>
    /// Must be called before the process is entered, because OnEnterProcess reads the mark only
    /// once; the revive message reads it whenever it is set.
    /// </summary>
    public void SetRingOut() => _isRingOut = true;

    public void SetReviveWidget() =>
        Global.UIManager.FindChildHUD<UIReviveWidget>(eHUDName.Revive)?.SetReviveMessage(_isRingOut ? OverTheEdge : Defeated);

    public override void OnEnterProcess()
    {
        base.OnEnterProcess();
        if (!_isRingOut || Owner.Live() is not { } owner) return;
        // Only the player's own fall is announced, and only while the honor page is the current
        // one.
        if (owner.IsMyPlayerCommander() && Global.UIManager.hud.Live() is UIPVPHonorHUD page)
            page.OnPVPHonorCombatNotice([new PvPHonorBattleScore { ScoreType = ePvPHonorBattleScoreType.RingOut }]);
        owner.ShowEffect(spawnDownEffectResource);
        owner.EnableCommander(false);
    }

    public override void OnExitProcess()
    {
        base.OnExitProcess();
        // Reads the mark before it is reset below; otherwise the character would stay disabled.
        if (_isRingOut) Owner.Live()?.EnableCommander(true);
        _isRingOut = false;
    }
}
