/*
 * Fills one card from a socket of a piece, and hides it when the piece has no colour at that
 * index. The socket's own name is written first, and GemUtility then replaces it with the gem's
 * name and stats if a gem is set.
 */
using DB.game;
using Engine.UI;
using TBL.ItemGemSocket;
using UIExtension;

namespace Game;

/// <summary>A socket of a piece: its colour, and the gem in it with what it gives.</summary>
public sealed partial class GemSocketCard : UIComponent
{
    [Authored] private Button _button = null!;
    [Authored] private UIItemGemSlot _socket = null!;
    [Authored] private TextGraphic _name = null!;
    [Authored] private TextGraphic _note = null!;
    [Authored] private SceneObject _chosen = null!;

    /// <summary>Lights up when the socket has changed.</summary>
    [Authored] private SceneObject _spark = null!;

    public void Show(t_equip_item piece, int index, bool isChosen, Action onTap)
    {
        var color = piece.GetSocketColorType(index);
        this.Show(color != eItemGemColorType.None);
        if (!ColorTypeInfo.Map_.TryGetValue(color, out var row)) return;
        var gem = piece.GetSocketGemItemId(index);
        _socket.SetItemSloatData(color, gem);
        // Cards are filled again for other pieces, so the grade colour and note of an earlier gem
        // must be wiped before an empty socket is shown.
        _name.Color = Palette.Text;
        _name.SetText(row.SocketName);
        _note.Text = "";
        if (gem > 0) GemUtility.SetGemOptionText(gem, _name, _note);
        _chosen.Show(isChosen);
        _button.OnClick.Set(onTap);
    }

    public void Sparkle() => Utility.ResetActiveSelf(_spark, true);
}
