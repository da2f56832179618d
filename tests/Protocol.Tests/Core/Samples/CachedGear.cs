using ZozivuVIR;

namespace Samples;

[Wire(3)]
public partial class CachedGear : Gear;
