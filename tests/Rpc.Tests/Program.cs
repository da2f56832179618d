using Rpc.Sample;

// Tests that need a second process start this one as the server.
EchoServer.Run();
