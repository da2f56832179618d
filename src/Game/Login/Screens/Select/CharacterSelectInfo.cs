using Engine.UI;

namespace Game;

/// <summary>What the selection tells about the character that is shown.</summary>
[Authored]
public sealed partial class CharacterSelectInfo
{
    public Image characterIcon = null!;
    public TextGraphic classNameText = null!;
    public TextGraphic levelText = null!;
    public TextGraphic nameText = null!;
    public TextGraphic battlePower = null!;
}
