/*
 * Offers Set and Close, both of which only call Unbuilt.Tell.
 */
using Engine.UI;

namespace Game;

public partial class UIClassPoint : UIComponent
{
    public void Set() => Unbuilt.Tell();

    public void Close() => Unbuilt.Tell();
}
