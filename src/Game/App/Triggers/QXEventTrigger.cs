namespace Game;

/// <summary>Hears an event of the bus; <see cref="QXEventTriggerType"/> says what the arguments are.</summary>
public delegate void QXEventTrigger(object[] args);
