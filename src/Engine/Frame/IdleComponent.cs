namespace Engine;

/// <summary>Stands where a component has stopped until the list is tidied.</summary>
internal sealed class IdleComponent : Component;
