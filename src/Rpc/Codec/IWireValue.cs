namespace ZozivuVIR;

/// <summary>A structure that crosses a connection as its fields, one after the other, with no header.</summary>
public interface IWireValue
{
    /// <summary>The fewest bytes that a value takes; a count that asks for more than a message holds is refused by it.</summary>
    static virtual int LeastSize => 1;

    void Read(ref BinaryReader reader);

    void Write(BinaryWriter writer);
}
