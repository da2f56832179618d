using ZozivuVIR;

namespace Samples;

/// <summary>Has to be written field by field.</summary>
[Wire]
public partial struct Route
{
    public bool isOpen;
    public long time;
    public string name;
    public Step[] steps;
    public Signal[] signals;
}
