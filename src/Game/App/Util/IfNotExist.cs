namespace Pattern;

/// <summary>What a look-up does when the component is missing.</summary>
public enum IfNotExist
{
    AddNew = 0,
    ReturnNull = 1,
}
