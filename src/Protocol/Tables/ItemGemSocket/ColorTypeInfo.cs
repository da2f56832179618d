namespace TBL.ItemGemSocket;

/// <summary>Looks of a gem colour.</summary>
[Sheet]
public sealed partial class ColorTypeInfo
{
    [Key] public readonly eItemGemColorType ColorType;
    public readonly int Name;
    public readonly string GemSocketIcon;
    public readonly int SocketName;
}
