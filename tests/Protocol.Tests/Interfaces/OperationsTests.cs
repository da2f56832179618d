/*
 * Finds the interfaces by reflection and runs their operations against a real proxy and servant
 * joined by Line. For each operation Check makes distinct values, subscribes to the servant, calls
 * the proxy, and compares what arrived and what came back as text from Shown. Operations run one
 * after the other on one connection, so a failure names the operation at fault.
 */
using System.Linq.Expressions;
using System.Reflection;
using Protocol.Tests.Core;
using ZozivuVIR;

namespace Protocol.Tests.Interfaces;

/// <summary>
/// Sends every operation of every interface through a connection: what arrives at the servant, and what comes back from it,
/// must be what was sent.
/// </summary>
[Collection("Main thread")]
public class OperationsTests
{
    /// <summary>
    /// Picks interfaces by their attribute, so a newly declared one is tested without a change
    /// here.
    /// </summary>
    public static TheoryData<Type> Interfaces =>
        [.. typeof(OutGame.RouterPrx).Assembly.GetTypes().Where(type => type.IsInterface && type.IsDefined(typeof(InterfaceAttribute), false))];

    [Theory]
    [MemberData(nameof(Interfaces))]
    public void Every_operation_brings_its_values_there_and_back(Type declared)
    {
        var proxyType = declared.Assembly.GetType(declared.FullName + "Prx", throwOnError: true)!;
        var operations = proxyType.GetMethods(BindingFlags.Public | BindingFlags.Instance | BindingFlags.DeclaredOnly)
            .Where(method => !method.IsSpecialName).ToArray();
        // Compares names only, sorted and with repeats kept, so a missing or surplus proxy method
        // fails before a connection is opened.
        Assert.Equal(declared.GetMethods().Select(method => method.Name).Order(), operations.Select(operation => operation.Name).Order());

        var servant = (ObjectImpl)Activator.CreateInstance(declared.Assembly.GetType(declared.FullName + "Override_", throwOnError: true)!)!;
        Line.Run(servant, async (_, connection) =>
        {
            var proxy = Activator.CreateInstance(proxyType, connection.Transceiver, connection.Endpoint, false)!;
            foreach (var operation in operations) await Check(operation, proxy, servant);
        });
    }

    private static async Task Check(MethodInfo operation, object proxy, ObjectImpl servant)
    {
        var values = new Distinct();
        var arguments = values.Make(operation.GetParameters());
        var arrived = new TaskCompletionSource<object?[]>();
        // Stays empty for a one-way operation; otherwise the handler fills it before it sends the
        // reply.
        object[] answer = [];
        // Has to come before the call, or the request could reach a servant that has no handler.
        Subscribe(servant, operation.Name, received =>
        {
            arrived.SetResult(received);
            // A delegate among the received values is the way to reply; without one the operation
            // has no answer to give.
            if (received.OfType<Delegate>().SingleOrDefault() is not { } reply) return;
            answer = values.Make(reply.GetType().GetMethod("Invoke")!.GetParameters());
            reply.DynamicInvoke(answer);
        });

        var call = operation.Invoke(proxy, arguments);
        var received = await arrived.Task.WaitAsync(TimeSpan.FromSeconds(30));
        // Take leaves out the reply delegate, which comes after the arguments.
        Assert.Equal($"{operation.Name} {Shown.Of(arguments)}", $"{operation.Name} {Shown.Of(received.Take(arguments.Length))}");
        // A one-way method returns nothing, so there is no result to await.
        if (call == null) return;

        var replied = (Task)call.GetType().GetMethod("AsTask")!.Invoke(call, null)!;
        await replied;
        var reply = replied.GetType().GetProperty("Result")!.GetValue(replied)!;
        // DeclaredOnly leaves out the inherited ret__, which is then put in front, because the
        // reply delegate takes the return value first and the out values after it.
        var results = reply.GetType().GetFields(BindingFlags.Public | BindingFlags.Instance | BindingFlags.DeclaredOnly)
            .Select(field => field.GetValue(reply)).Prepend(reply.GetType().GetField("ret__")!.GetValue(reply));
        Assert.Equal($"{operation.Name} {Shown.Of(answer)}", $"{operation.Name} {Shown.Of(results)}");
    }

    /// <summary>Hands all that an operation of the servant is called with to <paramref name="handle"/>.</summary>
    private static void Subscribe(ObjectImpl servant, string operation, Action<object?[]> handle)
    {
        var subscribers = servant.GetType().GetField(operation + "_Callback__")!;
        var parameters = subscribers.FieldType.GetMethod("Invoke")!.GetParameters()
            .Select(parameter => Expression.Parameter(parameter.ParameterType)).ToArray();
        // The delegate types differ by operation, so a matching lambda is compiled that boxes its
        // parameters into one array for handle.
        var received = Expression.NewArrayInit(typeof(object), parameters.Select(parameter => Expression.Convert(parameter, typeof(object))));
        subscribers.SetValue(servant, Expression.Lambda(subscribers.FieldType, Expression.Invoke(Expression.Constant(handle), received), parameters).Compile());
    }
}
