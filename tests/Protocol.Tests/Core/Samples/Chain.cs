using ZozivuVIR;

namespace Samples;

[Wire(9)]
public partial class Chain
{
    public Chain? next = null;
}
