namespace TBL.ItemGemSocket;

/// <summary>Looks of a gem colour.</summary>
[Sheet]
public sealed partial class ColorTypeInfo
{
    [Key] public readonly eItemGemColorType ColorType; // the colour
    public readonly int Name; // text id of the colour's name, shown in the socket list
    public readonly string GemSocketIcon; // name of the icon of a socket of this colour
    public readonly int SocketName; // text id of the socket's name
}
