Console.WriteLine("Willowbend Ranch");
