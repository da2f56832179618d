using Engine.UI;
using UIExtension;

namespace Game;

/// <summary>Somebody who is in the party, is on his way to it, or could come along.</summary>
public sealed partial class PartyInviteRow : UIComponent
{
    [Authored] private PlayerRow _player = null!;

    /// <summary>What the row tells of a person; hidden while nothing is known but that he was asked.</summary>
    [Authored] private SceneObject[] _person = [];
    [Authored] private SceneObject _inviting = null!;
    [Authored] private Button _btnInvite = null!;
    [Authored] private TextGraphic _txtInvite = null!;

    public void Show(PlayerFacts player, Sprite? face = null)
    {
        _person.Show(true);
        _player.Show(player);
        if (face) _player.ShowFace(face);
        _inviting.SetActive(false);
        _btnInvite.Show(false);
    }

    /// <summary>He has not answered yet.</summary>
    public void ShowAsked(bool isKnown)
    {
        if (!isKnown) _person.Show(false);
        _inviting.SetActive(true);
        _btnInvite.Show(false);
    }

    public void Offer(int text, Action invite)
    {
        _txtInvite.SetText(text);
        _btnInvite.Offer(true, invite);
    }
}
