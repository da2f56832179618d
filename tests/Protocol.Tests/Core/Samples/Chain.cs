using ZozivuVIR;

namespace Samples;

[Wire(9)]
public partial class Chain
{
    public Chain? next = null;

    /// <summary>Keeps the reading of the next link from being the last call, which the compiler could turn into a jump that takes no stack.</summary>
    public int length;
}
