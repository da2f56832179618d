// Each walk runs a program or two that draw without a graphics card, and a service: more at once only make all of them miss their time.
[assembly: CollectionBehavior(MaxParallelThreads = 5)]
