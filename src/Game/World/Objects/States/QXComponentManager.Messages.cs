namespace Game;

public sealed partial class QXComponentManager
{
    /// <summary>Who answers to a message, by the hash of its name.</summary>
    private readonly Dictionary<int, List<MessageObject>> messageObjects = [];

    /// <summary>Lets a state hear the messages for which its class has methods.</summary>
    public void AddInvoke(QXComponent addProcess)
    {
        foreach (var (hash, method) in InvokeContainer.GetInvokeContainer(addProcess).methodCache)
        {
            if (!messageObjects.TryGetValue(hash, out var handlers)) messageObjects.Add(hash, handlers = []);
            handlers.Add(new MessageObject(addProcess, method));
        }
    }

    public void RemoveProcessInvoke(QXComponent removeProcess)
    {
        foreach (var handlers in messageObjects.Values) handlers.RemoveAll(handler => handler.baseProcess == removeProcess);
    }
}
