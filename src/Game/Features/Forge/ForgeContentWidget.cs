using DB.game;
using Engine.UI;

namespace Game;

/// <summary>A workshop of the forge's page.</summary>
public abstract partial class ForgeContentWidget : UIComponent
{
    /// <summary>Where the player's things are shown while this workshop is open.</summary>
    [Authored] protected Transform? _roomForThings;

    private UIForgePage? _forgeScene;
    private bool _isForgeLocked;

    public Transform? tfForgeCommonUIRoot
    {
        get => _roomForThings.Live();
        set => _roomForThings = value;
    }

    /// <summary>Something is being made, asked for or shown: the player stays here until it is over.</summary>
    public bool isForgeLocked
    {
        get => _isForgeLocked;
        set
        {
            _isForgeLocked = value;
            OnChangeForgeLockState();
        }
    }

    public UIForgePage? forgeScene => _forgeScene.Live() ?? (_forgeScene = Global.UIManager.GetCurScene() as UIForgePage);

    /// <summary>A press on a thing shows what it is, and chooses nothing.</summary>
    public bool isItemInfoMode { get; set; }

    /// <summary>Whether the page offers the player to look at things instead of choosing them.</summary>
    public virtual bool useItemInfoMode => true;

    /// <summary>Takes the list of things that all workshops share; false for a workshop that needs none.</summary>
    public virtual bool SetInvenList(UIPInvenItemSlot invenItemSlot) => false;

    /// <summary>False when the way back led out of something within the workshop.</summary>
    public virtual bool ProcessBackButton() => true;

    public virtual void OnUpdateCosts() { }

    /// <summary>The player comes back from another screen, perhaps with what was missing.</summary>
    public virtual void OnReturn() { }

    public virtual void OnChangeForgeLockState() => forgeScene?.SetForgeLocked(isForgeLocked);

    /// <param name="textId">A message.</param>
    public void SetVisibleEmptyListReason(bool visible, int textId) => forgeScene?.SetVisibleEmptyListReason(visible, textId);

    public void ShowItemDetailPopup(t_equip_item equipItem) => forgeScene?.ShowItemDetailPopup(equipItem);

    public void ShowConsumeItemDetailPopup(ulong consumeItemUid) => forgeScene?.ShowConsumeItemDetailPopup(consumeItemUid);
}
