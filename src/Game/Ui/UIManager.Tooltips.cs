using System.Numerics;
using DB.game;

namespace Game;

public sealed partial class UIManager
{
    /// <summary>Explains an item beside a point of the interface's world.</summary>
    public void OpenItemTooltip(Vector3 pos, int itemIndex) => GetOrOpenWidget<UIItemToolTipWidget>()?.SetItemToolTip(pos, itemIndex);

    public void OpenItemTooltip(Vector3 pos, eCostType costType) => GetOrOpenWidget<UIItemToolTipWidget>()?.SetCostToolTip(pos, costType);

    public void OpenItemTooltip(Vector3 pos, eTokenUIType tokenType) => GetOrOpenWidget<UIItemToolTipWidget>()?.SetTokenTooltip(pos, tokenType);

    public void OpenItemTooltip(Vector3 pos, short titleId) => GetOrOpenWidget<UIItemToolTipWidget>()?.SetTitleToolTip(pos, titleId);

    public void OpenEXPTooltip(Vector3 pos, eNonCostValueType kind = eNonCostValueType.Exp) => GetOrOpenWidget<UIItemToolTipWidget>()?.SetExpToolTip(pos, kind);

    public void OpenGuardianTooltip(Vector3 pos, int guardianId) => GetOrOpenWidget<UIItemToolTipWidget>()?.SetGuardianTooltip(pos, guardianId);

    /// <summary>Explains anything in words.</summary>
    /// <param name="autoCloseTime">Seconds, or 0 to wait for the next touch.</param>
    /// <param name="onUpdate">Called each frame, to keep the text up to date.</param>
    public void OpenBaseTooltip(
        Vector3 pos, string title, string description, float autoCloseTime = 0, Action<UITooltipWidget>? onUpdate = null) =>
        GetOrOpenWidget<UITooltipWidget>()?.SetToolTip(pos, title, description, autoCloseTime, onUpdate);

    public UIGuardianDetailInfoWidget? OpenGuardianDetailInfo(t_guardian guardian)
    {
        var widget = GetOrOpenWidget<UIGuardianDetailInfoWidget>();
        widget?.SetGuardian(guardian);
        return widget;
    }

    /// <summary>Shows two guardians side by side.</summary>
    public UIGuardianDetailInfoWidget? OpenGuardianDetailInfo(t_guardian guardian01, t_guardian guardian02)
    {
        var widget = GetOrOpenWidget<UIGuardianDetailInfoWidget>();
        widget?.SetGuardian(guardian01, guardian02);
        return widget;
    }

    /// <summary>Tells all of a guardian that nobody has yet.</summary>
    public void OpenGuardianPreview(Vector3 pos, int guardianId)
    {
        if (!TBL.Guardian.Guardian.Map_.TryGetValue(guardianId, out var row) || GetOrOpenWidget<UIGuardianDetailInfoWidget>().Live() is not { } widget) return;
        widget.SetGuardianPreview(row);
        widget.SetTooltipPosition(pos);
    }

    public void OpenGuardianSkillTooltip(Vector3 pos, UIGuardianSkillData uiSkillData)
    {
        CloseUI<UIGuardianSkillTooltipWidget>(false);
        OpenUI<UIGuardianSkillTooltipWidget>(false)?.SetToolTip(pos, uiSkillData);
    }

    public void CloseBaseToolTip() => GetUI<UITooltipWidget>()?.OnClose(false);

    public void CloseItemToolTip() => GetUI<UIItemToolTipWidget>()?.OnClose(false);

    /// <summary>A click ends what is explained. So does a key that goes on from there.</summary>
    public void CloseTooltips()
    {
        CloseBaseToolTip();
        CloseItemToolTip();
    }

    /// <summary>Hides the tutorial that leads by the hand while something covers the screen.</summary>
    public void ForceHideEnforceTutorial()
    {
        if (_enforceTutorial) _enforceTutorial.ForceHide();
    }

    public void RestoreFromForceHiddenEnforceTutorial()
    {
        if (_enforceTutorial) _enforceTutorial.RestoreFromForceHidden();
    }
}
