using System.Collections;
using DB;
using Engine.Tweens;
using Engine.UI;
using MultiGame;
using TBL.GuardianTransform;
using TBL.PlayerTable;
using GuardianRow = TBL.Guardian.Guardian;

namespace Game;

// The guardian's button, and the buttons of who has become the guardian.
public partial class AtpControlWidget
{
    /// <summary>A skill that is over sooner lends no other body.</summary>
    private const float ShortestForm = 2;

    [Authored] private CanvasGroup? canvasGroupButtns;
    [Authored] private Tweener? twAppearButtons;

    /// <summary>The guardian's face, which comes up as the guardian does.</summary>
    [Authored] private GuardianButton? _guardianButton;

    /// <summary>The guardian that walks along has a skill, and this world lets it use it.</summary>
    private bool enableGuardian;

    private static bool AllowsGuardianSkill => Global.GameManager.IngameSetting.TblGameMode is not { UsebleGuardianActiveSkill: false };

    private static GuardianRow? Companion
    {
        get
        {
            var records = RecordHost.Player;
            return records.guardianList.Find(guardian => guardian.guardian_uid == records.guardianInfo.equip_guardian_uid)?.tblGuardian;
        }
    }

    /// <summary>Begins anew with the guardian that walks along now.</summary>
    public void InitGuardian(Player player, GuardianLastActiveInfo lastInfo, List<GuardianCoolTimeInfo>? cooltimeList)
    {
        var companion = AllowsGuardianSkill ? Companion : null;
        enableGuardian = companion is { ActiveID: > 0 };
        ShowGuardianButton();
        if (enableGuardian) furyButtonInfo.Live()?.ResetGuardian(companion!.ID, lastInfo, cooltimeList);
    }

    /// <summary>The guardian's skill was used.</summary>
    public void UpdateGuardianTransform(
        eCharacterClassType _classType, eCharacterPostureType _poseType, int _guardianId, float _coolTime, float _duration)
    {
        furyButtonInfo.Live()?.UseActiveGuardian(_guardianId, _coolTime, _duration);
        var lendsForm = GuardianRow.Map_.GetValueOrDefault(_guardianId) is { GuardianTransformID: > 0 } && _duration > ShortestForm;
        UseGuardianTransform(_classType, _poseType, _guardianId, lendsForm);
    }

    /// <summary>Shows the buttons of the player, or of what it has become.</summary>
    public void UseGuardianTransform(eCharacterClassType _classType, eCharacterPostureType _poseType, int _guardianId, bool _active)
    {
        var icon = _poseType switch
        {
            _ when _active || _poseType == eCharacterPostureType.None => Array.Find(Character.Array_, row => row.ClassType == _classType)?.AttackIcon ?? "",
            eCharacterPostureType.Attack => AttackPostureIcon,
            _ => DefencePostureIcon,
        };
        if (GuardianRow.Map_.TryGetValue(_guardianId, out var guardian))
        {
            var form = GuardianTransform.Map_.GetValueOrDefault(_active ? guardian.GuardianTransformID : 0);
            _active &= form is not null;
            if (form is not null) icon = form.AttackIcon;
        }
        foreach (var button in skillButtonInfos) button.StopChangeFX();
        ShowSkillButtons(!_active);
        StopAttackChangeFX();
        (_active ? TAttackIconImage : attackIconImage).Live()?.Sprite = HudSprite(icon);
        attackBtn.Show(!_active);
        dodgeButtonInfo.Show(!_active);
        TAttackBtn.Show(_active);
        switchSkillSet.Show(!_active && _classType == eCharacterClassType.Varnoth);
    }

    /// <summary>The menu of all features lies over the page, or has gone.</summary>
    public void OnChangeVisibleQuickMenu(bool visible)
    {
        if (visible && canvasGroupButtns) canvasGroupButtns.Alpha = 0;
        if (visible || twAppearButtons == null) return;
        twAppearButtons.ResetFactor();
        twAppearButtons.Play();
    }

    private void ShowGuardianButton()
    {
        var isOffered = enableGuardian && AllowsGuardianSkill;
        var comes = isOffered && furyButtonInfo.Live() is { Owner.ActiveSelf: false };
        furyButtonInfo.Show(isOffered);
        autoGuardianButton.Show(isOffered);
        if (comes) _guardianButton.Live()?.Play(isForward: true);
    }

    /// <summary>Who arrives may be somebody else already.</summary>
    private IEnumerator ShowPresentForm()
    {
        yield return Wait.EndOfFrame;
        if (OwnPlayer.Current is not { } player) yield break;
        var companion = Companion?.ID ?? 0;
        UseGuardianTransform(player.characterClass, player.characterPosture, companion, companion > 0 && player.GetTransformState());
    }
}
