namespace Engine.Text;

/// <summary>Which tags a label obeys; all others show as they are written.</summary>
public enum Tags
{
    /// <summary>Shows every character as it is: for what players wrote.</summary>
    None,
    /// <summary>"noparse" and "sprite" only, so that chat lines carry emoticons but no formatting.</summary>
    Chat,
    All,
}
