/*
 * Shows the item of an exchange while the animation for success or failure plays. SetData fills
 * and opens the widget and starts PlayOut, which waits for the animation, hides the widget and
 * then runs OnCloseCallback.
 */
using System.Collections;
using Engine.UI;
using TBL.ItemTable;

namespace Game;

/// <summary>Tells for a moment how an exchange went.</summary>
public sealed partial class UIItemConvertResultWidget : UIComponent
{
    private static readonly int s_success = TextHash.Of("Anim_MSG_Success01"), s_failure = TextHash.Of("Anim_MSG_Fail01");

    [Authored] private Animator animator = null!;
    [Authored] private ItemSlot _slot = null!;
    [Authored] private TextGraphic itemNameText = null!;

    /// <summary>Runs when it has been seen.</summary>
    public Action? OnCloseCallback { get; set; }

    public void SetData(bool success, Item item, int count)
    {
        this.Show(true);
        // A single item is passed on as 0, and 5 of them as 5.
        _slot.SetItemSloatData(new t_local_item(item.ID), count > 1 ? count : 0, null);
        var look = Goods.Of(item);
        (itemNameText.Text, itemNameText.Color) = (look.Name, look.Color);
        StartRoutine(PlayOut(success), waitsWhileHidden: true);
    }

    private IEnumerator PlayOut(bool success)
    {
        yield return animator.PlayOut(success ? s_success : s_failure);
        // Hidden before the callback, so that a callback that opens the widget again is not
        // undone.
        this.Show(false);
        OnCloseCallback?.Invoke();
    }
}
