namespace ZozivuVIR;

/// <summary>What happened to a server's row since it was last sent; the first byte of every record that can change.</summary>
public enum eDirtyFlag : byte
{
    NONE = 0,
    TRANSPORT = 1,
    UPSERT = 2,
    DELETE = 3,
    UPDATE_INCREASE = 4,
    INSERT = 5,
    UPDATE = 6,
    UPDATE_NO_INCREASE = 7,
}
