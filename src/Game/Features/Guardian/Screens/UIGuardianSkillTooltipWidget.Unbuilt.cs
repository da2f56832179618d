/*
 * Takes a position and a skill for a tooltip, and passes on to Unbuilt.Tell.
 */
using System.Numerics;

namespace Game;

/// <summary>Explains a guardian's skill.</summary>
public partial class UIGuardianSkillTooltipWidget : UIWidget
{
    public void SetToolTip(Vector3 pos, UIGuardianSkillData guardianSkillData) => Unbuilt.Tell();
}
