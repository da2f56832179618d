using DB.game;
using Engine.UI;

namespace Game;

/// <summary>A place for a guardian that is to join another one.</summary>
public sealed partial class GuardianPlace : UIComponent
{
    [Authored] private UIGuardianSlot _slot = null!;

    /// <summary>Rises from the place as the guardian joins the other one.</summary>
    [Authored] private SceneObject _light = null!;

    public GuardianUid Guardian => _slot.guardianUid;

    public void Fill(t_guardian? guardian, Action<UIGuardianSlot>? tapped)
    {
        _slot.SetData(guardian);
        _slot.Show(guardian is not null);
        _slot.onClickCallback = tapped;
        _light.SetActive(false);
    }

    /// <summary>The guardian leaves as a light.</summary>
    public void Shine()
    {
        _light.SetActive(!_slot.IsEmpty);
        _slot.Show(false);
    }
}
