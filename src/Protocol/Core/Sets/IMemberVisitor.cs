namespace ZozivuVIR;

/// <summary>One operation on two record sets, told for a single row and for a list of rows.</summary>
public interface IMemberVisitor
{
    void Single<T>(ref T held, ref T other) where T : Record;
    void List<T>(ref List<T> held, ref List<T> other) where T : Record;
}
