/*
 * Puts a title over the simple box: Configure writes it, then leaves buttons and outside touches
 * to the base class.
 */
using Engine.Text;
using Engine.UI;

namespace Game;

/// <summary>A box with a title over its text.</summary>
public sealed partial class UIMsgPopupWithTitle : UIMsgPopupSimple
{
    [Authored] private RichText _textTitle = null!;

    public void SetTitle(string InText) => Write(_textTitle, InText);

    internal override void Configure(MsgPopupRequest request)
    {
        SetTitle(request.Title);
        base.Configure(request);
    }
}
