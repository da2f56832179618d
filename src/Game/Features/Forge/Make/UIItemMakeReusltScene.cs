using System.Collections;
using System.Numerics;
using DB.game;
using Engine.Tweens;
using Engine.UI;
using UIExtension;

namespace Game;

/// <summary>Shows what was made: its values, then one socket after another.</summary>
public sealed partial class UIItemMakeReusltScene : UIPopup
{
    private const int GemsReturned = 150380;

    [Authored] private TextGraphic _txtTitle = null!;
    [Authored] private ItemSlot _itemSlot = null!;
    [Authored] private TextGraphic _txtItemName = null!;
    [Authored] private ItemOptionSimpleView _itemOptionSimpleView = null!;
    [Authored] private UIItemGemSlot[] _gemSlots = [];
    [Authored] private TextGraphic _txtReturnGem = null!;
    [Authored] private Button _btnConfirm = null!;

    /// <summary>Seconds before each socket.</summary>
    [Authored] private float gemEffectInterval = 0.5f;

    /// <summary>Called once the window has closed.</summary>
    public Action? OnCloseCallback { get; set; }

    public void SetTitle(int textId) => _txtTitle.SetText(textId);

    /// <summary>Lets what was made come from where it was worked on.</summary>
    public void SetTweenPositionFormTarget(Transform target) => StartRoutine(Fly(target.Position));

    /// <param name="return_gem_count">The gems that came back from what it was made of.</param>
    public void SetData(t_equip_item equipItem, int return_gem_count)
    {
        _itemSlot.SetItemSloatData(equipItem, false, null, bCompareValue: true);
        _itemSlot.HideGems();
        Write(equipItem);
        _itemOptionSimpleView.Show(true);
        _itemOptionSimpleView.SetData(equipItem);
        StartRoutine(ShowSockets(equipItem, return_gem_count));
    }

    public void SetData(t_costume_equip_item costume)
    {
        _itemSlot.SetItemSloatData(costume, false, null);
        Write(costume);
    }

    public void SetData(t_consume_item item)
    {
        _itemSlot.SetItemSloatData(item, false, null);
        Write(item);
    }

    protected override void OnOpenComplete()
    {
        base.OnOpenComplete();
        foreach (var socket in _gemSlots) socket.Show(false);
        _txtReturnGem.Show(false);
        _itemOptionSimpleView.Show(false);
        _btnConfirm.OnClick.Set(() => OnClose(false));
    }

    protected override void OnCloseComplete()
    {
        base.OnCloseComplete();
        OnCloseCallback?.Invoke();
    }

    private void Write(t_item item)
    {
        var look = Goods.LookOf(item);
        (_txtItemName.Text, _txtItemName.Color) = (look.Name, look.Color);
    }

    private IEnumerator Fly(Vector3 start)
    {
        const float Seconds = 0.35f;
        // The window has its places from the next frame on.
        yield return null;
        var place = _itemSlot.Transform.LocalPosition;
        _itemSlot.Transform.Position = start;
        TweenPosition.Begin(_itemSlot.Owner, Seconds, place).Ease = Ease.OutCubic;
    }

    /// <summary>The way back opens when all is shown; the button closes at any time.</summary>
    private IEnumerator ShowSockets(t_equip_item piece, int returned)
    {
        IsAllowBackButton = false;
        for (var i = 0; i < Math.Min(_gemSlots.Length, piece.gem_socket_type.Length); i++)
        {
            if (piece.gem_socket_type[i] == eItemGemColorType.None) continue;
            yield return Wait.Seconds(gemEffectInterval);
            _gemSlots[i].SetItemSloatData(piece.gem_socket_type[i], 0);
            _gemSlots[i].Show(true);
        }
        yield return Wait.Seconds(gemEffectInterval);
        _txtReturnGem.Show(returned > 0);
        _txtReturnGem.SetText(GemsReturned, returned);
        IsAllowBackButton = true;
    }
}
