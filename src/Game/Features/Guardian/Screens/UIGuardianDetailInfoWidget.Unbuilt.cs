using DB.game;

namespace Game;

/// <summary>Shows a guardian with all that it can do, or two side by side.</summary>
public partial class UIGuardianDetailInfoWidget : UIWidget
{
    public void SetGuardian(t_guardian guardianData) => Unbuilt.Tell();

    public void SetGuardian(t_guardian guardianData01, t_guardian guardianData02) => Unbuilt.Tell();
}
