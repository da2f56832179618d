using Engine.UI;

namespace Game;

/// <summary>Somebody who waits on a floor.</summary>
public sealed partial class VelmarchMonster : UIComponent
{
    [Authored] private Image _icon = null!;
    [Authored] private TextGraphic _name = null!;

    /// <param name="monster">0 hides the place.</param>
    public void Show(int monster)
    {
        Owner.SetActive(monster > 0);
        TowerTexts.ShowMonster(_icon, _name, monster);
    }
}
