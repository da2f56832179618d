using System.Numerics;
using DB.game;

namespace Game;

/// <summary>Shows a guardian with all that it can do, or two side by side.</summary>
public partial class UIGuardianDetailInfoWidget : UIWidget
{
    public void SetGuardian(t_guardian guardianData) => Unbuilt.Tell();

    public void SetGuardian(t_guardian guardianData01, t_guardian guardianData02) => Unbuilt.Tell();

    /// <summary>A guardian that nobody has yet.</summary>
    public void SetGuardianPreview(int guardianGroupId) => Unbuilt.Tell();

    /// <summary>Puts it beside a place.</summary>
    public void SetTooltipPosition(Vector3 worldPos) => Unbuilt.Tell();

    public void SetTooltipPosition(Vector3 worldPos, Vector2 pivot) => Unbuilt.Tell();

    /// <summary>A press beside it closes it.</summary>
    public void SetCloseOutSideClick(bool bEnable) => Unbuilt.Tell();
}
