using TBL;

namespace Protocol.Tests.Tables;

/// <summary>A test that fills sheets: none of the last test's rows are left.</summary>
public abstract class TablesTest
{
    protected TablesTest() => TableFiles.Reset();
}
