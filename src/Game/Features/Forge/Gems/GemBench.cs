/*
 * Shows one piece with its level, sockets and stats, or the hint when the piece is null. Show
 * refills everything from the piece and passes each GemSocketCard its index, so presses come back
 * to the caller as socket numbers. The sparkle methods only play effects on cards that Show has
 * already filled.
 */
using DB.game;
using Engine.UI;
using UIExtension;

namespace Game;

/// <summary>The piece whose sockets are worked on, or a hint while there is none.</summary>
public sealed partial class GemBench : UIComponent
{
    private const int ItemLevel = 150093;

    [Authored] private SceneObject _hint = null!;
    [Authored] private SceneObject _chosen = null!;
    [Authored] private ItemSlot _slot = null!;

    /// <summary>Shines when another piece is chosen.</summary>
    [Authored] private SceneObject _light = null!;
    [Authored] private TextGraphic _name = null!;
    [Authored] private TextGraphic _level = null!;
    [Authored] private GemSocketCard[] _sockets = [];
    [Authored] private ItemOptionSimpleView _stats = null!;

    private ItemUid _shown;

    public ItemOptionSimpleView Stats => _stats;

    /// <param name="socket">The chosen one, or -1.</param>
    /// <param name="onSocket">Hears of the socket that the player presses.</param>
    public void Show(t_equip_item? piece, Action onPiece, int socket, Action<int> onSocket)
    {
        _hint.Show(piece is null);
        _chosen.Show(piece is not null);
        // Showing the same piece again, as after a change to its sockets, refreshes the rest
        // without the light. Without a piece the null differs from any uid, so the light is turned
        // off.
        if (piece?.item_uid != _shown) Utility.ResetActiveSelf(_light, piece is not null);
        _shown = piece?.item_uid ?? 0;
        if (piece is null) return;
        _slot.SetItemSloatData(piece, false, (_, _) => onPiece());
        var look = Goods.LookOf(piece);
        (_name.Text, _name.Color) = (look.Name, look.Color);
        _level.SetText(ItemLevel, (int)piece.GetEquipItemLevel());
        for (var i = 0; i < _sockets.Length; i++)
        {
            // The handler needs its own copy: the loop variable is shared, and by the time of a
            // press it would equal the number of cards.
            var index = i;
            _sockets[i].Show(piece, i, i == socket, () => onSocket(index));
        }
        _stats.SetData(piece);
    }

    public void Sparkle(int socket) => _sockets[socket].Sparkle();

    public void SparkleAll()
    {
        // Cards without a socket have hidden themselves in Show and are passed over.
        foreach (var socket in _sockets)
            if (socket.Owner.ActiveSelf) socket.Sparkle();
    }
}
