using System.Numerics;
using DB.game;
using Engine.UI;

namespace Game;

/// <summary>Shows a guardian with all that it can do, or two side by side.</summary>
public sealed partial class UIGuardianDetailInfoWidget : UIWidget
{
    [Authored] private ToolTipComponent toolTip = null!;
    [Authored] private UIGuardianDetailInfo detailInfo_01 = null!;
    [Authored] private UIGuardianDetailInfo detailInfo_02 = null!;

    /// <summary>Fills the screen behind the panels.</summary>
    [Authored] private Button closeOutSideClick = null!;
    [Authored] private RectOutsideTouchDownEvent _outside = null!;

    public void SetGuardian(t_guardian? guardianData)
    {
        if (guardianData is null) return;
        detailInfo_01.SetGuardian(guardianData);
        detailInfo_02.Show(false);
    }

    public void SetGuardian(t_guardian? guardianData01, t_guardian? guardianData02)
    {
        if (guardianData01 is null || guardianData02 is null) return;
        detailInfo_01.SetGuardian(guardianData01);
        detailInfo_02.Show(true);
        detailInfo_02.SetGuardian(guardianData02);
    }

    /// <summary>A guardian that nobody has yet, at any of its levels.</summary>
    public void SetGuardianPreview(TBL.Guardian.Guardian guardian)
    {
        detailInfo_01.SetGuardianPreview(guardian);
        detailInfo_02.Show(false);
    }

    /// <summary>Puts it beside a place, towards the middle of the screen.</summary>
    public void SetTooltipPosition(Vector3 worldPos) => toolTip.ShowToolTip(worldPos, null, 0);

    public void SetTooltipPosition(Vector3 worldPos, Vector2 pivot) => toolTip.ShowToolTip(worldPos, pivot, null, 0);

    /// <summary>A press beside it closes it, and does nothing else.</summary>
    public void SetCloseOutSideClick(bool bEnable) => closeOutSideClick.Show(bEnable);

    public void Close() => OnClose(false);

    protected override void OnOpenComplete()
    {
        base.OnOpenComplete();
        closeOutSideClick.Show(false);
        closeOutSideClick.OnClick.Set(Close);
        _outside.onFinished.Set(Close);
        detailInfo_01.OnSkillExplained = detailInfo_02.OnSkillExplained = KeepOpen;
    }

    /// <summary>A press on the explanation of a skill is none beside the panels.</summary>
    private void KeepOpen()
    {
        if (Global.UIManager.GetUI<UIGuardianSkillTooltipWidget>().Live() is { } explained) _outside.AddBound(explained.Box);
    }
}
