using System.Collections;
using TBL.WorldMap;

namespace Game;

/// <summary>
/// Takes the own character to another zone: it casts, the picture goes dark, and the way begins. Until it is dark the character can be
/// kept from it; after that it leaves, whatever happens to it.
/// </summary>
public partial class QXReturnTownComponent : QXComponent
{
    /// <summary>Seconds.</summary>
    public const float CastTime = 1;
    private const float FadeTime = 0.25f, DarkTime = 1;

    private Routine? _return;
    private bool _isCasting;

    public override int StateID => ReturnTowntState;

    private static UIReturnTownHud? Gauge => Global.UIManager.FindChildHUD<UIReturnTownHud>(eHUDName.ReturnTown);

    /// <summary>Begins the way to a zone, unless the character is on it already.</summary>
    public void ReturnTown(int zoneID)
    {
        if (IsOnState() || Owner is not { Stat.HasAuthority: true, Battle.IsDeathState: false } owner) return;
        owner.Movement.StopMoving();
        owner.Battle.StopAllActions(owner.Battle.verifyingSkill, gotoIdle: true, skillCancel: true);
        owner.Battle.PauseMind();
        Process();
        _return = Global.StartRoutine(Return(owner, zoneID));
    }

    /// <summary>The character walks away or falls.</summary>
    public void Interrupt() => CancelReturnTown();

    public void CancelReturnTown()
    {
        if (!_isCasting) return;
        _return?.Stop();
        ExitProcess();
    }

    public override void OnEnterProcess()
    {
        _isCasting = true;
        Gauge?.ShowHUD(true);
    }

    /// <summary>Who is refused the way goes on playing here.</summary>
    public override void OnExitProcess()
    {
        _isCasting = false;
        Gauge?.ShowHUD(false);
        if (Owner.Live() is { Battle.IsDeathState: false } owner) owner.SetActingAnim(CharacterAnimatorHash.Idle, 0, false);
    }

    /// <summary>The world may end on the way: the picture comes back in any case.</summary>
    private IEnumerator Return(Commander owner, int zoneID)
    {
        owner.SetActingAnim(CharacterAnimatorHash.ReturnTown, 0, false);
        yield return Wait.Seconds(CastTime);
        _isCasting = false;
        if (owner)
        {
            FadeInOut.current.FadeOut(FadeTime);
            yield return Wait.Seconds(DarkTime);
            if (owner && Zone.Map_.TryGetValue(zoneID, out var zone))
                Level.Instance.Live()?.GetGameMgr<BaseGameManager>()?.OutgameTransition(true, zone.WorldType, zoneID);
            FadeInOut.current.ForceStopFade(0);
        }
        // In another channel another body stands under the same page.
        if (owner) ExitProcess();
        else Gauge?.ShowHUD(false);
    }
}
