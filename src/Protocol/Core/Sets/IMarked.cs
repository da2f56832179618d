namespace ZozivuVIR;

/// <summary>Rows that carry marks: one, or a set of them.</summary>
public interface IMarked
{
    /// <summary>Marks every row, so that it travels with all columns, or takes the marks away.</summary>
    void MarkAll(eDirtyFlag flag);
}
