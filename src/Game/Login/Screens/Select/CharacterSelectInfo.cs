using Engine.UI;

namespace Game;

/// <summary>What the selection tells about the character that is shown.</summary>
[Authored]
public sealed partial class CharacterSelectInfo
{
    public Image? characterIcon;
    public TextGraphic? classNameText;
    public TextGraphic? levelText;
    public TextGraphic? nameText;
    public TextGraphic? battlePower;
}
