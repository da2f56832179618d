/*
 * Runs each message class of the assembly that ClassFactory can create through a round trip and a
 * clone, comparing bytes.
 */
using Protocol.Tests.Core;
using ZozivuVIR;

namespace Protocol.Tests.Messages;

public class AllClassesTests
{
    [Fact]
    public void Every_class_that_an_id_names_comes_back_and_can_be_copied()
    {
        var types = ClassFactory.Ids.Select(id => ClassFactory.Create(id).GetType()).Where(type => type.Assembly == typeof(DB.t_game).Assembly).ToArray();
        // Both lists must agree, so a class with the Wire attribute but no entry in the factory
        // fails here, before any value is made.
        Assert.Equal(
            typeof(DB.t_game).Assembly.GetTypes().Where(type => type is { IsClass: true, IsAbstract: false } && type.IsDefined(typeof(WireAttribute), false)).Select(type => type.FullName).Order(),
            types.Select(type => type.FullName).Order());
        foreach (var type in types)
        {
            var sent = (Message)new Distinct().Make(type);
            Assert.Equal($"{type} {Wire.Hex(sent)}", $"{type} {Wire.Hex(Wire.Send(sent))}");
            Assert.Equal($"{type} {Wire.Hex(sent)}", $"{type} {Wire.Hex(sent.Clone__())}");
        }
    }
}
