namespace ZozivuVIR;

/// <summary>
/// A row of the servers' databases. Its mark says what happened to the row since it was last sent; an unmarked row travels
/// without its columns.
/// </summary>
public abstract class Record : Message, IMarked
{
    public eDirtyFlag eflag;

    /// <summary>Whether the class has increase or stamp columns, and so understands the two changes that concern them.</summary>
    public virtual bool Increases => false;

    public override void OnDestroy() => eflag = eDirtyFlag.NONE;

    public sealed override void Write(BinaryWriter writer)
    {
        var head = writer.Run(5);
        head.Put(0, ClassId__);
        head.Put(4, eflag);
        if (eflag != eDirtyFlag.NONE) WriteColumns(writer);
    }

    public sealed override void Read(ref BinaryReader reader)
    {
        eflag = (eDirtyFlag)reader.ReadByte();
        if (eflag != eDirtyFlag.NONE) ReadColumns(ref reader);
    }

    /// <summary>Ends the merge of a change: a deleted row goes back to its defaults, any other keeps its columns.</summary>
    public void ArrangeTables()
    {
        if (eflag == eDirtyFlag.DELETE) OnDestroy();
        eflag = eDirtyFlag.NONE;
    }

    internal void Merge(Record change)
    {
        switch (change.eflag)
        {
            case eDirtyFlag.TRANSPORT or eDirtyFlag.UPSERT or eDirtyFlag.INSERT or eDirtyFlag.UPDATE:
                CopyColumns(change, Copying.All);
                break;
            case eDirtyFlag.DELETE:
                OnDestroy();
                eflag = eDirtyFlag.DELETE;
                break;
            case eDirtyFlag.UPDATE_INCREASE when Increases:
                CopyColumns(change, Copying.Increase);
                break;
            case eDirtyFlag.UPDATE_NO_INCREASE when Increases:
                CopyColumns(change, Copying.Plain);
                break;
        }
    }

    void IMarked.MarkAll(eDirtyFlag flag) => eflag = flag;

    internal int CompareTo(Record other) => CompareKey(other);

    /// <summary>The order of two rows by their keys; rows of a class without keys are all the same.</summary>
    protected virtual int CompareKey(Record to) => 0;

    protected override void CopyColumns(Message from, Copying how)
    {
        if (from is Record record) eflag = record.eflag;
    }
}
