namespace TBL.ItemGemSocket;

/// <summary>Looks of a gem colour.</summary>
[Sheet]
public sealed partial class ColorTypeInfo
{
    /// <summary>The colour.</summary>
    [Key] public readonly eItemGemColorType ColorType;
    /// <summary>Text id of the colour's name, shown in the socket list.</summary>
    public readonly int Name;
    /// <summary>Name of the icon of a socket of this colour.</summary>
    public readonly string GemSocketIcon;
    /// <summary>Text id of the socket's name.</summary>
    public readonly int SocketName;
}
