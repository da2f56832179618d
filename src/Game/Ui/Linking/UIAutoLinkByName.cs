namespace Game;

/// <summary>
/// Fills a field with a child, or a component of a child, found by its name. An array gets one entry for each name.
/// </summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class UIAutoLinkByName : Attribute
{
    public UIAutoLinkByName(params string[] strNameList) : this(false, strNameList) { }

    /// <param name="selectable">True when the child may be missing.</param>
    public UIAutoLinkByName(bool selectable, params string[] strNameList)
    {
        ArgumentOutOfRangeException.ThrowIfZero(strNameList.Length);
        Selectable = selectable;
        NameList = strNameList;
    }

    public bool Selectable { get; }

    public string[] NameList { get; }
}
