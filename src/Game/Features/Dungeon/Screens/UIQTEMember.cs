/*
 * Shows one participant's class icon and switches the marks for success and failure by two
 * separate flags, so a member still awaited shows neither.
 */
using Engine.UI;
using PlayerClass = TBL.PlayerTable.Character;

namespace Game;

/// <summary>One of those who have to press, and whether he did.</summary>
public sealed partial class UIQTEMember : UIComponent
{
    [Authored] private Image _icon = null!;
    [Authored] private SceneObject _success = null!;
    [Authored] private SceneObject _failed = null!;

    public void Show(eCharacterClassType classType, bool isSignaled, bool isFailed)
    {
        var row = Array.Find(PlayerClass.Array_, row => row.ClassType == classType);
        // A class without a row clears the icon, so no earlier picture stays.
        _icon.Sprite = row is null ? null : Global.UIManager.GetIconSprite(row.ClassSmallIcon, true);
        _success.Show(isSignaled);
        _failed.Show(isFailed);
    }
}
