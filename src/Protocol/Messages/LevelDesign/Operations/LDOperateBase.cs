namespace LevelDesign;

/// <summary>Something that happens in a level; each kind has a class of its own.</summary>
[Wire(0x7D83CD1D)]
public partial class LDOperateBase;
